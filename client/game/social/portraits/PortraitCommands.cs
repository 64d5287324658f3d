namespace Tessary.Client.Game.Social.Portraits;

/// <summary>Makes a portrait the player's own.</summary>
public sealed class SetPlayerPortraitCommand : Command<IPortraitConfig>;
