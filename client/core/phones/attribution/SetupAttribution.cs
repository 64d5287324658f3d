namespace Tessary.Client.Core.Phones.Attribution;

public sealed class SetupAttribution(AttributionService service)
{
    /// <summary>Can be called repeatedly. The installation's id is set only the first time.</summary>
    public void Init()
    {
        service.SetGlobalProperty("install_id", InstallIdHelper.InstallId, overrideExisting: false);
        service.Init();
    }
}
