/*
 * Builds the contents of the map. CreateSpireMap removes the old nodes, makes the points and the
 * places for mystery chests, then moves the character behind them in the child order and pans the
 * camera. It runs at the start and again on SpireMapUpdatedSignal, so an update replaces the whole
 * set. The created nodes are kept in mapPoints and mysteryChests, from which ClearSpireMap
 * destroys them.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Spire.Chests;

namespace Tessary.Client.Game.Spire.Map;

/// <summary>Creates the encounters, the gates and the places for mystery chests on the map of a level.</summary>
public sealed class SpireMapPointsMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Template encounterTemplate = null!, gateTemplate = null!, mysteryChestTemplate = null!;
    /// <summary>
    /// Keyed by the spire's asset id. The last gate of a level without an entry uses gateTemplate.
    /// </summary>
    [Wired] private readonly Dictionary<string, Template> finalGateTemplates = [];
    [Wired] private readonly SpireCharacterMediator character = null!;

    [Inject] private readonly ISpireCameraController cameraController = null!;
    [Inject] private readonly ISpireDataProvider spire = null!;
    [Inject] private readonly ISettings settings = null!;

    /// <summary>
    /// Kept apart because point ids and chest locations both start at 1 and would collide in one
    /// dictionary.
    /// </summary>
    private readonly Dictionary<int, Node> mapPoints = [], mysteryChests = [];

    public void ClearSpireMap()
    {
        foreach (var node in mapPoints.Values.Concat(mysteryChests.Values))
            node.DestroyNow();
        mapPoints.Clear();
        mysteryChests.Clear();
    }

    protected override void OnStart() => CreateSpireMap();

    [Inject]
    private void Initialize(SpireMapUpdatedSignal mapUpdated) => Subscribe(mapUpdated, CreateSpireMap);

    private void CreateSpireMap()
    {
        ClearSpireMap();
        var level = spire.GetAssetId();
        // Creates the nodes from the highest sorting order to the lowest: orders 5, 9 and 2 are
        // created as 9, 5, 2. Points with equal orders stay in the sequence in which the provider
        // returns them.
        foreach (var point in spire.GetSpireMapPointConfigs().OrderByDescending(OrderOf))
        {
            if (point.Type == SpireMapPointType.Encounter)
            {
                var encounter = Container.Instantiate<SpireMapPointEncounterMediator>(encounterTemplate, Node);
                encounter.Setup(point.Id, character);
                mapPoints[point.Id] = encounter.Node;
            }
            else
            {
                var template = point is { IsLast: true, Type: SpireMapPointType.Gate }
                    ? finalGateTemplates.GetValueOrDefault(level) : null;
                var gate = Container.Instantiate<SpireGateMediator>(template ?? gateTemplate, Node);
                gate.Setup(point);
                mapPoints[point.Id] = gate.Node;
            }
        }

        for (var location = 1; location <= SpireConstants.MAXIMUM_MYSTERY_CHESTS; location++)
        {
            var chest = Container.Instantiate<SpireMysteryChestMediator>(mysteryChestTemplate, Node);
            chest.Setup(location);
            mysteryChests[location] = chest.Node;
        }

        // Makes the character the last child, after all the points and chests just created.
        character.Node.SiblingIndex = Node.Children.Count - 1;
        cameraController.PanToAvailablePoint();

        int OrderOf(ISpireMapPointConfig point) => point.Type switch
        {
            SpireMapPointType.Encounter => settings.GetSpireEncounterImageData(level, point.Id).SortingOrder,
            SpireMapPointType.Gate => settings.GetSpireGateImageData(level, point.Id).SortingOrder,
            _ => 0,
        };
    }
}
