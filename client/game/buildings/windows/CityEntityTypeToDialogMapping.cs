using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.Buildings.Windows;

public sealed class CityEntityTypeToSceneMappingEntry
{
    /// <summary>As the server names it.</summary>
    public string CityEntityType { get; init; } = "";

    /// <summary>A member of <see cref="DialogConstants"/>.</summary>
    public string DialogToOpen { get; init; } = "";
}

/// <summary>Names the window that opens on each type of building. Of two entries for one type, the first counts.</summary>
public sealed class CityEntityTypeToDialogMapping
{
    public CityEntityTypeToSceneMappingEntry[] Entries { get; init; } = [];

    public bool HasMapping(CityEntityType type) => Find(type) is not null;

    public bool HasMapping(ICityEntity entity) => OwnWindowOf(entity) is not null || HasMapping(entity.Type);

    public Dialog<ICityEntity>? GetDialogForCityEntityType(CityEntityType type) =>
        Find(type) is { } entry ? DialogConstants.GetDialogByReflection<Dialog<ICityEntity>>(entry.DialogToOpen) : null;

    /// <summary>The building's own window, or else that of its type.</summary>
    public Dialog<ICityEntity>? GetDialogForCityEntity(ICityEntity entity) => OwnWindowOf(entity) is { } name
        ? DialogConstants.GetDialogByReflection<Dialog<ICityEntity>>(name)
        : GetDialogForCityEntityType(entity.Type);

    private static string? OwnWindowOf(ICityEntity entity) => PlainWindows.OfBuilding(entity.CityEntityConfig.BaseEntityName);

    private CityEntityTypeToSceneMappingEntry? Find(CityEntityType type) =>
        Array.Find(Entries, entry => entry.CityEntityType == type.GetEntityTypeString());
}
