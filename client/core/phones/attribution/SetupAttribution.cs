using Tessary.Client.Core.Frame.Storage;

namespace Tessary.Client.Core.Phones.Attribution;

public sealed class SetupAttribution(AttributionService service)
{
    /// <summary>May run again and again; the install id that was set first stays.</summary>
    public void Init()
    {
        service.SetGlobalProperty("install_id", InstallIdHelper.InstallId, overrideExisting: false);
        service.Init();
    }
}
