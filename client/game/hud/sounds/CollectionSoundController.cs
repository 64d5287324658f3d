using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Hud.Sounds;

/// <summary>Each resource has its own sound when collected; all units share one.</summary>
public sealed class CollectionSoundController(IResourceModelDataProvider resources)
    : AbstractQuorSoundController("CollectionSoundPlayer")
{
    private readonly SoundProvider sounds = new(SoundConfiguration.CITY_COLLECTION_SOUNDS);

    public void PlayCollectionSoundForResource(ResourceType type) =>
        PlaySoundOneShot(sounds.GetClipForKey(
            resources.IsResourceInResourceSet(type, ResourceSetId.UNITS) ? "units" : type.ToString().Camelize()));
}
