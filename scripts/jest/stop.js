module.exports = () => {
  const studio = globalThis.studioProcess;
  studio.removeAllListeners('exit');
  studio.stdout.destroy();
  studio.kill();
};
