using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Game.City.Views;

/// <summary>Counts how many users a building's asset bundle has, so that the bundle can be closed when nobody uses it.</summary>
public sealed class AssetBundleUsageInfo(string assetName, AssetFile assetFile)
{
    private const string FILE_ENDING_PNG = ".png", SpritesFolder = "sprites";

    public string AssetName => assetName;

    public AssetFile AssetFile => assetFile;

    public Bundle? Bundle { get; private set; }

    public int UsagesAmount { get; private set; }

    public bool IsLoaded => Bundle is { IsOpen: true };

    public void SetAssetBundle(Bundle? bundle) => Bundle = bundle;

    public void Retain() => UsagesAmount++;

    public void Release() => UsagesAmount--;

    public bool HasNoUsages() => UsagesAmount < 1;

    /// <summary>The bundle's first template.</summary>
    public Template? GetTemplate() =>
        IsLoaded && Template.List(Bundle!.Assets).FirstOrDefault() is { } path ? Bundle.Assets.Load<Template>(path) : null;

    /// <summary>The bundle's last PNG picture.</summary>
    public Sprite? GetStaticImage() =>
        IsLoaded && Bundle!.Assets.Source.List(SpritesFolder).LastOrDefault(file => file.EndsWith(FILE_ENDING_PNG)) is { } picture
            ? Bundle.Assets.Load<Sprite>(picture[(SpritesFolder.Length + 1)..^FILE_ENDING_PNG.Length])
            : null;
}
