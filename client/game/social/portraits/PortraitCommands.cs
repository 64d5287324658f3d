namespace Tessary.Client.Game.Social.Portraits;

/// <summary>Makes it the player's own.</summary>
public sealed class SetPlayerPortraitCommand : Command<IPortraitConfig>;
