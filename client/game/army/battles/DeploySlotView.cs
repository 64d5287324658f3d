/*
 * Represents one type of unit in the army selection and turns clicks into callbacks. SetCallbacks
 * has to run before SetSquad, because SetSquad hands the stored buy callback to the premium
 * button. SetSquad fills in the unit and its squad count, and SetState then decides whether the
 * slot is clickable and whether buying is offered. Hide only switches off the panel, which the
 * next SetSquad shows again.
 */
using System.Globalization;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Army.Battles;

public sealed class FillSquadPremiumButton : AbstractArmySlotPremiumButton<IUnitConfig>;

/// <summary>
/// Shows how many squads of one type of unit are left. A click deploys a squad, or buys units if none are left.
/// </summary>
public sealed class DeploySlotView : Component
{
    [Wired] private readonly Node unitPanel = null!;
    [Wired] private readonly Button unitButton = null!, infoButton = null!;
    [Wired] private readonly Image unitImage = null!;
    [Wired] private readonly Text squadCount = null!;
    [Wired] private readonly DesaturateShaderGroup greyOut = null!;
    [Wired] private readonly UnitClassMediator unitClass = null!;
    [Wired] private readonly FillSquadPremiumButton premiumButton = null!;

    [Inject] private readonly IUnitSpriteResolver unitSprites = null!;
    [Inject] private readonly ISquadSizeDataProvider squadSizes = null!;

    private ISquad? squad;
    private Action<IUnitConfig>? onBuy;

    public void SetCallbacks(Action<ISquad> onClick, Action<IUnitConfig, Node> onInfo, Action<IUnitConfig> onBuyUnits)
    {
        // Without this, a second call would add further handlers, and one click would act several
        // times.
        unitButton.RemoveAllListeners();
        infoButton.RemoveAllListeners();
        // The squad is read when the click happens, so the handlers keep working after SetSquad
        // replaces it. A squad must have been set by then.
        unitButton.Clicked += () => onClick(squad!);
        infoButton.Clicked += () => onInfo(squad!.UnitConfig, infoButton.Node);
        onBuy = onBuyUnits;
    }

    public void SetSquad(ISquad available, IEncounter? encounter)
    {
        squad = available;
        unitPanel.SetActive(true);
        unitImage.Sprite = unitSprites.GetSpriteForUnit(available.UnitConfig);
        unitClass.SetUnitConfig(available.UnitConfig);
        // Shows one decimal place at most, and only if needed: 2.5 keeps it, while 2 appears
        // without a fraction.
        squadCount.Text = squadSizes.CalculateNumberOfSquads(available, encounter).ToString("0.#", CultureInfo.CurrentCulture);
        premiumButton.SetUnitType(available.UnitConfig, onBuy);
    }

    /// <param name="isActive">Whether the slot can be clicked.</param>
    /// <param name="price">The price for buying units. Null if the player cannot buy any.</param>
    public void SetState(bool isActive, int? price)
    {
        unitButton.Interactable = isActive;
        greyOut.Desaturate(!isActive);
        // Without a price the button keeps its old costs, which does not matter because it is
        // hidden.
        if (price is { } diamonds)
            premiumButton.SetCostsInDiamonds(diamonds);
        premiumButton.SetShown(price is not null);
        Topic.Set(unitButton.Node, price is not null);
    }

    public void Hide() => unitPanel.SetActive(false);
}
