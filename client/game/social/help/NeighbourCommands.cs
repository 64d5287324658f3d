namespace Tessary.Client.Game.Social.Help;

/// <summary>Shows the player of that id the buildings that can be helped.</summary>
public sealed class ShowOtherPlayerNHBuildingsCommand : Command<int>;
