using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Army;

public static class ArmySettings
{
    public static UnitClassDefinition? GetUnitClassDefinition(this ISettings settings, UnitClass unitClass) =>
        settings.Load<UnitClassDefinitions>(nameof(UnitClassDefinitions))?.GetValue(unitClass.UnitClassId);
}
