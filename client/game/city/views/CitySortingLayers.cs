namespace Tessary.Client.Game.City.Views;

/// <summary>The layers in which the city is drawn.</summary>
public static class CitySortingLayers
{
    public const string Streets = "Streets", Buildings = "Default";

    public static void Install(Stage stage) => stage.Get<Renderer>().SortingLayers =
        ["Background", "Ground", Streets, "Shadows", "Grid", Buildings, "Effects", "Bubbles", "Foreground"];
}
