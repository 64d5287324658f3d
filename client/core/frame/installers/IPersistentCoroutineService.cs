namespace Tessary.Client.Core.Frame.Installers;

/// <summary>Runs routines that a logout does not stop.</summary>
public interface IPersistentCoroutineService : ICoroutineService;
