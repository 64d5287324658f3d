namespace Tessary.Client.Core.Content.StaticData;

public interface IStaticDataControllerFactory
{
    /// <summary>
    /// Attaches the controllers whose files the manifest lists, in the order in which their tables are applied.
    /// </summary>
    void InitStaticDataControllers(IStaticDataManifest manifest);
}
