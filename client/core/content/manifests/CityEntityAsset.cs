namespace Tessary.Client.Core.Content.Manifests;

public sealed class CityEntityAsset : QuorAsset
{
    /// <summary>The asset shown while the entity is being built.</summary>
    public string? constructionId;
    public bool animated;

    public CityEntityAsset()
    {
    }

    public CityEntityAsset(CityEntityAsset source) : base(source) =>
        (constructionId, animated) = (source.constructionId, source.animated);

    public string GetCityEntityConfigId() => referenceName;
}
