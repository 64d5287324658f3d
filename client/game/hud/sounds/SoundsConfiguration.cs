/*
 * Turns sound commands into calls on sound controllers. BindCommands maps each command to a
 * controller method, and BindControllers registers the four controllers that those mappings refer
 * to. A collected resource takes the path from PlayCollectionSoundCommand to
 * CollectionSoundController, which picks a clip from its SoundProvider and a pitch from a fixed
 * cycle.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Hud.Sounds;

/// <summary>Plays a sound when the player collects a resource. Similar resources share a sound.</summary>
public sealed class CollectionSoundController(IResourceModelDataProvider resources)
    : AbstractQuorSoundController("CollectionSoundPlayer")
{
    // Small differences in pitch make it less monotonous to collect from many houses in a row.
    private static readonly float[] Pitches = [1, 1.008f, 0.994f, 1.004f, 0.99f];

    /// <summary>
    /// Kept for the life of the controller, so the list of sound files is read on the first lookup
    /// and then reused.
    /// </summary>
    private readonly SoundProvider sounds = new(SoundConfiguration.CITY_COLLECTION_SOUNDS);
    private int played;

    /// <summary>
    /// Resources in the UNITS set share the key "units"; others use their own camelized name, to
    /// which the provider adds the group's prefix. The pitch follows the number of earlier calls:
    /// the first five calls take the five entries in order, and the sixth starts again at 1. The
    /// count goes up even if no clip is found.
    /// </summary>
    public void PlayCollectionSoundForResource(ResourceType type) =>
        PlaySoundOneShot(
            sounds.GetClipForKey(
                resources.IsResourceInResourceSet(type, ResourceSetId.UNITS) ? "units" : type.ToString().Camelize()),
            Pitches[played++ % Pitches.Length]);
}

public sealed class SoundsConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<JingleStartedSignal>();

    protected override void BindCommands()
    {
        Command<PlayButtonSoundCommand>().To((ButtonSoundsController c) => c.PlayClickSound);
        Command<PlayRewardSoundCommand>().To((ButtonSoundsController c) => c.PlayRewardSound);
        Command<PlayCollectionSoundCommand>().To((CollectionSoundController c) => c.PlayCollectionSoundForResource);
        Command<PlayShuffleEventSoundCommand>().To((ShuffleEventSoundController c) => c.PlaySound);
        Command<PlayShuffleEventSoundDelayedCommand>().To((ShuffleEventSoundController c) => c.PlaySoundDelayed);
        Command<ToggleBackgroundMusicCommand>().To((BackgroundSoundController c) => c.ChangeMusic);
    }

    protected override void BindControllers()
    {
        Controller<ButtonSoundsController>();
        Controller<CollectionSoundController>();
        Controller<ShuffleEventSoundController>();
        Controller<BackgroundSoundController>();
    }
}
