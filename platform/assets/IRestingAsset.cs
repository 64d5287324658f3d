namespace Tessary.Platform.Assets;

/// <summary>An asset that holds more than it needs to, in order to be quick.</summary>
internal interface IRestingAsset
{
    /// <summary>Frees what was not used since then and can be had again, and more of it if that was long ago.</summary>
    /// <returns>Whether anything was freed.</returns>
    bool Rest(double since, double longSince);
}
