using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Army;

/// <summary>The icon and the colour of each unit class. The keys are the ids of the classes.</summary>
public sealed class UnitClassDefinitions : ConfigurationObject<string, UnitClassDefinition, string>
{
    protected override string DeserializeKey(string key) => key;
}

public static class ArmySettings
{
    public static UnitClassDefinition? GetUnitClassDefinition(this ISettings settings, UnitClass unitClass) =>
        settings.Load<UnitClassDefinitions>(nameof(UnitClassDefinitions))?.GetValue(unitClass.UnitClassId);
}
