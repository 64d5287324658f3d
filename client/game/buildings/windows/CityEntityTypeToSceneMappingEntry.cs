namespace Tessary.Client.Game.Buildings.Windows;

public sealed class CityEntityTypeToSceneMappingEntry
{
    /// <summary>As the server names it.</summary>
    public string CityEntityType { get; init; } = "";

    /// <summary>A member of <see cref="DialogConstants"/>.</summary>
    public string DialogToOpen { get; init; } = "";
}
