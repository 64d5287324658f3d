/*
 * Rebuilds the chapter markers for the columns that are drawn. PrepareSections returns the former
 * markers to the pool, then looks for columns that begin a chapter and lets Place fetch, position
 * and record each marker. A chapter whose first column is not in the list gets no markers, even if
 * its later columns are.
 */
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Spire.Cauldron;

namespace Tessary.Client.Game.Research.Tree;

public sealed class TechTreeSectionBannerView : Component
{
    [Wired] private readonly Image banner = null!;

    public void UpdateBanner(Sprite? sprite) => banner.Sprite = sprite;
}

/// <summary>Marks where chapters begin and end.</summary>
public sealed class TechTreeSectionMediator : SceneObjectWithSignalSubscriber
{
    private const string SectionEnd = "TechTreeSection", SectionBanner = "TechTreeSectionBanner";
    private const string Diploma = "TechtreeDiplomaProgressContainer";
    private const float EndDistance = 80, BannerDistance = TechTreeHelper.TechnologyWidth / 2, DiplomaDistance = 372.6f;

    /// <summary>
    /// The key is kept with each node because the pool needs it to take the node back.
    /// </summary>
    private readonly List<(Node Node, string Key)> markers = [];

    [Wired] private readonly Node markersParent = null!;

    [Inject] private readonly ITechTreeSectionDataProvider sections = null!;
    [Inject] private readonly ITechnologySectionSpriteProvider sprites = null!;
    [Inject] private readonly ITechTreeObjectPool pool = null!;
    [Inject] private readonly IFeatureModelDataProvider features = null!;

    public void PrepareSections(IReadOnlyList<int> visibleGroups)
    {
        foreach (var (node, key) in markers)
            pool.PoolObject(node, key);
        markers.Clear();
        foreach (var group in visibleGroups)
        {
            if (sections.GetSectionByFirstTechnologyGroupIndex(group) is not { } section)
                continue;
            // For a chapter that begins with column 2, start is 1798, so the end marker stands at
            // 1718 and the banner at 2005.
            var start = TechTreeHelper.GetSectionEndPositionX(section);
            // A chapter without a parent has none before it whose end could be marked.
            if (section.ParentSection is not null)
                Place(SectionEnd, start - EndDistance);
            Place(SectionBanner, start + BannerDistance)?.Get<TechTreeSectionBannerView>()
                ?.UpdateBanner(sprites.GetSectionBannerByIndex(section.SectionNumber));
            if (features.IsFeatureUnlocked(FeatureId.CAULDRON))
                Place(Diploma, start + DiplomaDistance)?.Get<ResearchDiplomaProgressMediator>()?.InitSection(
                    section.SectionNumber);
        }
    }

    private Node? Place(string key, float x)
    {
        // If the pool has none to give, the marker is left out and not recorded.
        if (pool.GetObjectForType(key) is not { } marker)
            return null;
        marker.SetParent(markersParent);
        marker.LocalPosition = new Vector2(x, 0);
        marker.SetActive(true);
        markers.Add((marker, key));
        return marker;
    }
}
