using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Army;

/// <summary>A settings record: the look of each class of unit, by its id.</summary>
public sealed class UnitClassDefinitions : ConfigurationObject<string, UnitClassDefinition, string>
{
    protected override string DeserializeKey(string key) => key;
}

public static class ArmySettings
{
    public static UnitClassDefinition? GetUnitClassDefinition(this ISettings settings, UnitClass unitClass) =>
        settings.Load<UnitClassDefinitions>(nameof(UnitClassDefinitions))?.GetValue(unitClass.UnitClassId);
}
