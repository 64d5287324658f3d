using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Army.Battles;

/// <summary>The badge of a unit: its class, and a star for each level.</summary>
public sealed class UnitClassMediator : Component
{
    private const int LevelWithCentredStars = 2;

    [Wired] private readonly Node[] stars = [];
    [Wired] private readonly Image classImage = null!;
    [Wired] private readonly Image? classBackground;
    [Wired] private readonly Text? className;

    [Inject] private readonly IUnitSpriteResolver unitSprites = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly IUnitConfigDataProvider units = null!;

    public void SetUnitConfig(IUnitConfig unit)
    {
        classImage.Sprite = unitSprites.GetSpriteForUnitClass(unit.UnitClass);

        // The first of the three stars is in the middle. At level 2, only the left and the right star are shown.
        foreach (var (index, star) in stars.Index())
            star.SetActive(unit.UnitLevel == LevelWithCentredStars ? index is 1 or 2 : index < unit.UnitLevel);
        if (settings.GetUnitClassDefinition(unit.UnitClass) is { } definition)
            classBackground?.Color = definition.Color;
        className?.Text = units.GetUnitClassName(unit.UnitClass) ?? "";
    }

    public void DisableAllStars() => Array.ForEach(stars, star => star.SetActive(false));
}
