using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.Buildings.Windows;

public sealed class CityEntityTypeToSceneMappingEntry
{
    /// <summary>The server's name for the type of building.</summary>
    public string CityEntityType { get; init; } = "";

    /// <summary>The name of a field in <see cref="DialogConstants"/>, such as "CityEntityAcademy".</summary>
    public string DialogToOpen { get; init; } = "";
}

/// <summary>Tells which window opens for each type of building. If a type has two entries, the first is used.</summary>
public sealed class CityEntityTypeToDialogMapping
{
    public CityEntityTypeToSceneMappingEntry[] Entries { get; init; } = [];

    public bool HasMapping(CityEntityType type) => Find(type) is not null;

    public bool HasMapping(ICityEntity entity) => OwnWindowOf(entity) is not null || HasMapping(entity.Type);

    public Dialog<ICityEntity>? GetDialogForCityEntityType(CityEntityType type) =>
        Find(type) is { } entry ? DialogConstants.GetDialogByReflection<Dialog<ICityEntity>>(entry.DialogToOpen) : null;

    /// <summary>Returns the building's own window, or else the window for its type.</summary>
    public Dialog<ICityEntity>? GetDialogForCityEntity(ICityEntity entity) => OwnWindowOf(entity) is { } name
        ? DialogConstants.GetDialogByReflection<Dialog<ICityEntity>>(name)
        : GetDialogForCityEntityType(entity.Type);

    private static string? OwnWindowOf(ICityEntity entity) =>
        PlainWindows.FindDialogField(entity.CityEntityConfig.BaseEntityName);

    private CityEntityTypeToSceneMappingEntry? Find(CityEntityType type) =>
        Array.Find(Entries, entry => entry.CityEntityType == type.GetEntityTypeString());
}
