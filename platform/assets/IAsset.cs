namespace Tessary.Platform.Assets;

/// <summary>
/// Marks all types of assets, such as sprites and sounds. To add a type, implement <see cref="IAsset{TSelf}"/>.
/// </summary>
public interface IAsset;

/// <summary>
/// A type of asset, such as sprites or sounds. An <see cref="AssetLibrary"/> loads assets by path, and templates refer to them by
/// the same path.
/// </summary>
public interface IAsset<TSelf> : IAsset where TSelf : class, IAsset<TSelf>
{
    /// <summary>What a template shows in place of a missing asset of this kind.</summary>
    static virtual TSelf? Placeholder => null;

    /// <summary>Reads the asset. Null if it is missing. May throw an exception if it is damaged.</summary>
    static abstract TSelf? Load(AssetLibrary library, string path);
}
