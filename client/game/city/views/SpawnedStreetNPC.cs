namespace Tessary.Client.Game.City.Views;

/// <summary>A figure that walks the streets.</summary>
/// <param name="TemplateName">The asset that shows it.</param>
public sealed record SpawnedStreetNPC(string TemplateName);
