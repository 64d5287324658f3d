namespace Tessary.Client.Game.City.Windows.Producing;

/// <summary>What a cultural building makes on the side. The window closes if that completes while it is open.</summary>
public sealed class CultureProductionProgressCityEntityComponent : ProductionProgressCityEntityComponent
{
    private bool wasRunning;

    protected override void UpdateProgress()
    {
        base.UpdateProgress();
        var isRunning = CityEntity.GetProgressStatus() < 1;
        if (wasRunning && !isRunning)
            ParentMediator.Close();
        wasRunning = isRunning;
    }
}
