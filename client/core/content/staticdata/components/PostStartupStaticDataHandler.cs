/*
 * Puts a CityStartupGate between Handle, which receives the components, and HandlePostStartup,
 * which subclasses implement.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Core.Content.StaticData.Components;

/// <summary>Handles static data components only after the city's start-up data has been processed.</summary>
public abstract class PostStartupStaticDataHandler<TVOType>
    : StaticDataHandler<TVOType> where TVOType : AbstractStaticDataComponentVO
{
    private CityStartupGate<TVOType> gate = null!;

    protected abstract void HandlePostStartup(TVOType component);

    protected sealed override void Handle(TVOType component) => gate.Pass(component);

    /// <summary>
    /// Creates the gate during injection, so Handle must not be called earlier. The gate may run a
    /// component long after Handle has returned, outside the guard of
    /// ComponentBasedStaticDataController, so it needs a ComponentGuard of its own.
    /// </summary>
    [Inject]
    private void Initialize(CityStartupProcessedSignal processed, LogoutSignal logout) =>
        gate = new CityStartupGate<TVOType>(processed, logout, component => ComponentGuard.Run(HandlePostStartup, component));
}
