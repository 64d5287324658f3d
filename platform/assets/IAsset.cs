namespace Tessary.Platform.Assets;

/// <summary>Content that templates name by path. Implement <see cref="IAsset{TSelf}"/>.</summary>
public interface IAsset;

/// <summary>A kind of content that an <see cref="AssetLibrary"/> loads, and that templates name, by path.</summary>
public interface IAsset<TSelf> : IAsset where TSelf : class, IAsset<TSelf>
{
    /// <summary>What a template shows in place of a missing asset of this kind.</summary>
    static virtual TSelf? Placeholder => null;

    /// <summary>Reads the asset; null if there is none. May throw for a damaged one.</summary>
    static abstract TSelf? Load(AssetLibrary library, string path);
}
