/*
 * Stores currency event progress with the city; EventPlayRules.CatchUp replaces it for each new
 * event.
 */
namespace Tessary.World.Features;

partial class City
{
    public EventPlay EventPlay { get; set; } = new();
}
