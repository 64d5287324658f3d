namespace Tessary.Client.Game.Fellowships.Help;

/// <summary>Helps the building of that id, of the player of that id.</summary>
public sealed class GiveNHCommand : Command<int, int>;
