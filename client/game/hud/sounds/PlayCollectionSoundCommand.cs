/*
 * Requests the collection sound for the given type of resource.
 */
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Hud.Sounds;

public sealed class PlayCollectionSoundCommand : Command<ResourceType>;
