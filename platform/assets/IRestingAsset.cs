namespace Tessary.Platform.Assets;

/// <summary>An asset that holds more memory than it needs, in order to be quick. While it rests, it does without.</summary>
internal interface IRestingAsset
{
    /// <summary>
    /// How many bytes it holds that would take time to get again. An asset without any rests once it has not been used for a
    /// while, the others only if all together exceed the memory budget.
    /// </summary>
    long Bytes => 0;

    /// <summary>How many bytes it will hold once the reading that is under way has ended.</summary>
    long ComingBytes => 0;

    /// <summary>Whether it was prepared for something that has yet to appear.</summary>
    bool AwaitsUse => false;

    /// <summary>When the memory was last needed, by the stage's clock.</summary>
    double LastUsed => 0;

    /// <summary>
    /// Frees memory that was not used since the first time and can be filled again, and more of it if it was not used since the
    /// second.
    /// </summary>
    /// <returns>Whether anything was freed.</returns>
    bool Rest(double since, double longSince);
}
