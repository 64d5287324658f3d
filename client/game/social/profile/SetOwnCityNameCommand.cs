namespace Tessary.Client.Game.Social.Profile;

/// <summary>Renames the player's city. The name must be valid, without spaces before or after it.</summary>
public sealed class SetOwnCityNameCommand : Command<string>;
