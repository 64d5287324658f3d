namespace Tessary.Client.Game.Social.Portraits;

/// <summary>Changes the player's profile picture.</summary>
public sealed class SetPlayerPortraitCommand : Command<IPortraitConfig>;
