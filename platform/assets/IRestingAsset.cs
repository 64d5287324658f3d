namespace Tessary.Platform.Assets;

/// <summary>
/// An asset that takes extra memory in order to be quick. While nobody uses the asset, it can rest: free that memory until it is
/// needed again.
/// </summary>
internal interface IRestingAsset
{
    /// <summary>
    /// The size in bytes of all data that is slow to load again, such as decoded pictures. If it is 0, the asset rests as soon as
    /// it has not been used for a while. Otherwise, it rests only if all assets together exceed the memory budget.
    /// </summary>
    long Bytes => 0;

    /// <summary>How many more bytes the asset will hold when it has finished loading.</summary>
    long ComingBytes => 0;

    /// <summary>Whether the asset was loaded in advance and has not been used yet.</summary>
    bool AwaitsUse => false;

    /// <summary>When the memory was last needed, by the stage's clock.</summary>
    double LastUsed => 0;

    /// <summary>Frees data that was not used lately and can be loaded again.</summary>
    /// <param name="since">Data that was used after this time stays in memory.</param>
    /// <param name="longSince">
    /// An earlier time. If the asset has not been used since this earlier time, more data is freed.
    /// </param>
    /// <returns>Whether anything was freed.</returns>
    bool Rest(double since, double longSince);
}
