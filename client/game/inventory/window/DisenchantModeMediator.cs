using Tessary.Client.Engine.Input;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Hud.FlyingIcons;
using Tessary.Client.Game.Inventory.Crafting;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.Window;

/// <summary>
/// Shows the bonus on spell fragments at the academy's next level. The parameter is a factor: 1.2 means a bonus of 20 %.
/// </summary>
public sealed class DisenchantmentBonusTooltip() : BaseTooltipWithParam<float>(DialogConstants.DisenchantmentBonusTooltip);

/// <summary>Switches the inventory's disenchant mode on and off, and shows how many spell fragments the player has.</summary>
public sealed class DisenchantModeMediator : SceneObjectWithSignalSubscriber, IBackHandler
{
    [Wired]
    private readonly float amountChangeTweenDuration = 0.05f, amountChangeTweenScale = 1.15f,
        amountChangeTweenDelay = 0.2f;
    [Wired] private readonly Button goToMagicAcademyButton = null!, abortButton = null!;
    [Wired] private readonly ButtonComponent enterButton = null!;
    [Wired] private readonly AnimatedNumber fragmentValue = null!;
    [Wired] private readonly DisenchantmentBonusTooltip bonusTooltip = null!;
    [Wired] private readonly Node disenchantModeContainer = null!;

    [Inject] private readonly ICraftingDataProvider crafting = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly ICityModelDataProvider city = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly ICraftingModelSetter craftingModel = null!;

    public void EnableEnterButton() => enterButton.SetButtonActive(crafting.IsCraftingUnlocked());

    public void DisableEnterButton()
    {
        if (crafting.IsDisenchanting)
            Toggle();
        enterButton.SetButtonActive(false);
    }

    public bool GoBack()
    {
        if (!crafting.IsDisenchanting)
            return false;
        Toggle();
        return true;
    }

    protected override void OnStart()
    {
        ShowMode();
        if (!crafting.IsCraftingUnlocked())
            return;
        goToMagicAcademyButton.Clicked += GoToMagicAcademy;
        abortButton.Clicked += Toggle;
        enterButton.OverwriteOnClickListener(Toggle);
        var nextBonus = crafting.GetNextLevelSpellFragmentBonus();
        bonusTooltip.Enabled = nextBonus is not null;
        bonusTooltip.SetParam(nextBonus ?? 0);
        fragmentValue.SetImmediately(resources.GetResourceByType(ResourceType.SPELL_FRAGMENT));
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        craftingModel?.SetDisenchantingMode(false);
    }

    [Inject]
    private void Initialize(FlyingBlimpAnimationCompletedSignal iconArrived) => Subscribe(iconArrived, target =>
    {
        if (target == FlyingBlimpTargetEnum.InventorySpellFragments)
            CountUp();
    });

    private void CountUp()
    {
        fragmentValue.Set(resources.GetResourceByType(ResourceType.SPELL_FRAGMENT));
        fragmentValue.Node.KillTweens();
        fragmentValue.Node.LocalScale = Vector2.One;
        fragmentValue.Node.TweenScale(amountChangeTweenScale, amountChangeTweenDuration / 2)
            .WithLoops(2, LoopMode.BackAndForth).WithDelay(amountChangeTweenDelay);
    }

    private void Toggle()
    {
        craftingModel.SetDisenchantingMode(!crafting.IsDisenchanting);
        ShowMode();
    }

    private void ShowMode()
    {
        disenchantModeContainer.SetActive(crafting.IsDisenchanting);
        enterButton.Node.SetActive(!crafting.IsDisenchanting);
    }

    private void GoToMagicAcademy()
    {
        if (city.GetAcademy() is { } academy)
            openDialog.Execute(DialogConstants.CityEntityAcademy, academy, DialogConstants.CraftingContent);
    }
}
