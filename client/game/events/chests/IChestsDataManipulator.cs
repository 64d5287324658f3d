namespace Tessary.Client.Game.Events.Chests;

public interface IChestsDataManipulator
{
    /// <summary>Chests that are there already win.</summary>
    void AddChestConfigs(List<ChestConfig> configs);

    void AddIterableChestConfigs(List<ChestConfig> configs);

    /// <summary>Replaces the list, unless there is none.</summary>
    void SetIdsOfUnavailableChests(List<string>? ids);

    /// <summary>Replaces what the events that are named offer; the others keep theirs.</summary>
    void UpdateChestRotation(List<ChestRotationEntry> entries);
}
