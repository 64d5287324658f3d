using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Core.Content.StaticData;

/// <summary>Loads a table that can only be applied after the city's start-up data has been processed.</summary>
public abstract class StartupStaticDataController<TVO>(StaticDataConfiguration<TVO> config) : StaticDataController<TVO>(config)
{
    private CityStartupGate<List<TVO>> gate = null!;

    protected abstract void SetStartupConfigModelInternal(List<TVO> rows);

    protected sealed override void SetConfigModelInternal(List<TVO> rows)
    {
        gate.DropWaiting();
        gate.Pass(rows);
    }

    [Inject]
    private void InitializeGate(CityStartupProcessedSignal processed, LogoutSignal logout) =>
        gate = new CityStartupGate<List<TVO>>(processed, logout, rows => ApplyGuarded(() => SetStartupConfigModelInternal(rows)));
}
