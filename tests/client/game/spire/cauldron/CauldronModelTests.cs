using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Spire.Cauldron;

namespace Tessary.Client.Tests.Game;

public sealed class CauldronModelTests : CityTest
{
    private static readonly GobletSuccessVO Triggered = new()
    {
        gobletEffect = new GobletEffectVO
        {
            id = 4,
            potionEffectId = "a"
        }
    };

    private ICauldronDataProvider Cauldron => Client.Get<ICauldronDataProvider>();

    private IPotionEffectDataProvider Effects => Client.Get<IPotionEffectDataProvider>();

    [Fact]
    public void A_goblet_waits_for_the_effects_and_the_next_takes_its_place()
    {
        var sent = Intercept();

        Drink(new LastUsedGobletResultVO { success = Triggered, gobletsLeft = 1 });
        Assert.Empty(Popups());
        Assert.IsType<RequestCauldronServiceGetPotionEffects>(Assert.Single(Assert.Single(sent).Requests));

        Receive(new ResponseCauldronServiceGetPotionEffects { ResponseData = [Effect("a", "unlocked")] });
        Assert.Single(Popups());
        Drink(new LastUsedGobletResultVO { failure = new GobletFailureVO() });
        Assert.Single(Popups());
        Drink(new LastUsedGobletResultVO());
        Assert.Empty(Popups());
        Assert.False(Cauldron.CanDrinkMore());
    }

    [Fact]
    public void A_result_takes_the_first_form_that_its_record_has()
    {
        Drink(new LastUsedGobletResultVO { success = Triggered, conflict = new GobletConflictVO(), gobletsLeft = 2 });
        Assert.True(Cauldron.GetCurrentTrophyGobletUsageResult() is { IsSuccess: true, IsConflict: false, GobletsLeft: 2 });

        Drink(new LastUsedGobletResultVO { failure = new GobletFailureVO { premiumSpellFragmentsRefund = 5 } });
        Assert.True(
            Cauldron.GetCurrentTrophyGobletUsageResult() is { IsSuccess: false, FragmentRefund: { HasRefund: true } refund }
            && refund.GetTotalRefund() == 5);

        Drink(new LastUsedGobletResultVO
        {
            conflict = new GobletConflictVO { newEffect = Triggered.gobletEffect, existingEffect = new GobletEffectVO() },
        });
        Assert.True(Cauldron.GetCurrentTrophyGobletUsageResult() is { IsSuccess: true, IsConflict: true });
    }

    [Fact]
    public void Effects_are_sorted_by_their_state_and_diplomas_count_them()
    {
        Receive(new ResponseCauldronServiceGetPotionEffects
        {
            ResponseData = [Effect("a", "unlocked"), Effect("b", "maxed_out"), Effect("c", "teased"), Effect("d", "locked")],
        });
        Receive(new ResponseCauldronServiceInvestWitchPoints { ResponseData = Effect("a", "unlocked", level: 2) });

        Assert.Equal(["a", "b"], Effects.GetUnlockedPotionEffects()!.Select(effect => effect.Id));
        Assert.Equal((2, "c"), (Effects.GetPotionEffectById("a")!.Level, Effects.GetTeasedPotionEffect()!.Id));
        Assert.Equal(
            ["c", null, null], new[] { 3, 4, 0 }.Select(diplomas => Effects.GetPotionEffectForResearchDiplomas(diplomas)?.Id));
        LogOut();
        Assert.Null(Effects.GetUnlockedPotionEffects());
    }

    private static PotionEffectVO Effect(string id, string state, int level = 1) =>
        new() { id = id, state = state, level = level };

    private void Drink(LastUsedGobletResultVO result)
    {
        Receive(new ResponseCauldronServiceGetLastUsedGobletResult { ResponseData = result });
        Wait(1);
        Client.Host.RunFrames();
    }

    private List<OpenedDialogData> Popups() => Client.Get<IDialogModelDataProvider>().GetOpenDialogs()
        .FindAll(dialog => dialog.Dialog == DialogConstants.CauldronTrophyGobletUsedPopup && !dialog.IsClosing);
}
