/*
 * Fills the tooltip of a pet building with a title, a description, a duration and effect rows.
 * Init resolves the entity from its id and writes these parts in turn, stopping early if the
 * entity or the effect config is missing. If an effect of the same name already runs for the
 * entity, a countdown takes the place of the full duration, and ShowFullDuration brings that back
 * at the end. OnDestroy stops the countdown.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Engine.Ui.Tooltips.Rows;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.City.Map;

namespace Tessary.Client.Game.Buildings.Evolving;

public readonly record struct PetEffectTooltipParam(int CityEntityId, IEffectConfig? PetEffectConfig);

public sealed class PetEffectTooltip() : BaseTooltipWithParam<PetEffectTooltipParam>(DialogConstants.PetEffectTooltip);

/// <summary>A tooltip that shows the effect of feeding a pet, and how long the effect lasts.</summary>
public sealed class PetEffectTooltipMediator : TooltipContentWithParamMediator<PetEffectTooltipParam>
{
    private readonly CountDownTimer countDownTimer = new();

    [Wired] private readonly Text buildingTitle = null!, description = null!, petEffectDuration = null!;
    [Wired] private readonly Node effectRowsContainer = null!;
    [Wired] private readonly Template rowTemplate = null!;

    [Inject] private readonly IPetBuildingsDataProvider pets = null!;
    [Inject] private readonly ICityModelDataProvider city = null!;
    [Inject] private readonly IEffectsModelDataProvider effects = null!;
    [Inject] private readonly IEffectConfigTooltipModelDataProvider tooltips = null!;
    [Inject] private readonly ISettings settings = null!;

    private FontColors Colors => settings.GetFontColors() ?? new FontColors();

    public override void Init(PetEffectTooltipParam param)
    {
        base.Init(param);
        // An unknown entity id leaves the whole tooltip unfilled, whereas a missing effect config
        // still gets the title and is recorded.
        if (city.GetEntityById(param.CityEntityId) is not { } entity)
            return;
        var config = entity.CityEntityConfig;
        buildingTitle.Text = pets.GetPetBuildingStageHeader(config);
        if (param.PetEffectConfig is not { } effect)
        {
            ErrorTracking.RecordException("MissingPetEffectConfig", "No petEffectConfig given");
            return;
        }

        if (tooltips.GetEffectConfigTooltip(effect.Id)?.Description is { Length: > 0 } text)
            description.Text = text;
        else
            ErrorTracking.RecordException(
                "MissingEffectConfigDescription", $"No description found for config {effect.Id}");
        var running = effects.GetEffectByOwner(effect.EffectName, entity.Id);
        // Must come before the countdown starts, because it sets the grey colour and full duration
        // that a running effect then overwrites.
        ShowFullDuration(effect);
        if (running is not null)
        {
            petEffectDuration.Color = Colors.Boosted;
            // At the end only the duration text and its colour are reset. The rows keep the colour
            // chosen from the value of running when Init ran.
            countDownTimer.Start(
                running.RemainingTime, seconds => petEffectDuration.Text = TimeFormatting.GetRunningTimeDisplay(seconds),
                () => ShowFullDuration(effect));
        }

        foreach (var data in pets.GetPetEffectTooltipRows(effect, config))
        {
            var row = rowTemplate.Instantiate<TooltipInfoRowView>(effectRowsContainer);
            row.SetInfoRow(data);
            row.SetIconActive(data.Icon is not null);
            row.SetTextColor(running is null ? Colors.DarkGrey : Colors.Boosted);
        }
    }

    protected override void OnDestroy()
    {
        // The timer's callbacks write to petEffectDuration, so they must not fire after the
        // tooltip is gone.
        countDownTimer.Stop();
        base.OnDestroy();
    }

    private void ShowFullDuration(IEffectConfig effect)
    {
        petEffectDuration.Color = Colors.DarkGrey;
        petEffectDuration.Text = pets.GetPetEffectDuration(effect);
    }
}
