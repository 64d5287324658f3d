namespace Tessary.Client.Game.Social.Profile;

/// <summary>Takes a valid name without blanks around it.</summary>
public sealed class SetOwnCityNameCommand : Command<string>;
