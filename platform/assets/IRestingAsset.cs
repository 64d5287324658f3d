namespace Tessary.Platform.Assets;

/// <summary>An asset that holds more than it needs to, in order to be quick.</summary>
internal interface IRestingAsset
{
    /// <summary>
    /// What it holds that somebody would have to wait for. One that holds none rests in any case, the others for want of room.
    /// </summary>
    long Bytes => 0;

    /// <summary>How much it will hold once it has been read, while that lasts.</summary>
    long ComingBytes => 0;

    /// <summary>Whether it was prepared for something that has yet to appear.</summary>
    bool AwaitsUse => false;

    /// <summary>When that was last needed, by the stage's clock.</summary>
    double LastUsed => 0;

    /// <summary>Frees what was not used since then and can be had again, and more of it if that was long ago.</summary>
    /// <returns>Whether anything was freed.</returns>
    bool Rest(double since, double longSince);
}
