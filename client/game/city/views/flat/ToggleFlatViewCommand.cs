namespace Tessary.Client.Game.City.Views.Flat;

/// <summary>Switches between the buildings' pictures and their coloured footprints.</summary>
public sealed class ToggleFlatViewCommand : Command;
