using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Population;

/// <summary>Shows one builder, who is working on a building, idle, or not hired yet.</summary>
public sealed class WorkersSlot : SceneObjectWithSignalSubscriber
{
    private const string WORKER_IMAGE_PREFIX = "ui/ui_illustration_builder_cropped_";

    [Wired] private readonly ProgressBar progressbar = null!;
    [Wired] private readonly Image icon = null!;
    [Wired] private readonly DesaturateShaderGroup desatIcon = null!, desatProgress = null!;
    [Wired] private readonly Node noStreet = null!, lockIcon = null!;
    [Wired] private readonly ButtonComponent button = null!;
    [Wired] private readonly Text text = null!;

    [Inject] private readonly ICityEntityTemplateResolver pictures = null!;
    [Inject] private readonly IBaseSpriteResolver sprites = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;

    private DelayedCall? secondTicker;
    private ICityEntity? cityEntity;

    private WorkerSlotButtonBehaviour ButtonBehaviour => field ??= Container.Create<WorkerSlotButtonBehaviour>();

    /// <param name="entity">The building that the builder is working on. Null if there is none.</param>
    public void SetSlot(ICityEntity? entity, int index)
    {
        cityEntity = entity;
        ButtonBehaviour.Set(entity, index);
        ButtonBehaviour.Apply(button, text);
        icon.Sprite = entity is null
            ? sprites.GetOptionalSprite(WORKER_IMAGE_PREFIX + ownPlayer.Race)
            : pictures.GetStaticImageForCityEntity(entity, entity.CityEntityConfig);
        desatIcon.Desaturate(entity is null && ButtonBehaviour.IsLocked);
        lockIcon.SetActive(ButtonBehaviour.IsLocked);
        noStreet.SetActive(entity is { IsConnected: false });
        ShowProgress();
    }

    protected override void OnDestroy()
    {
        GameClock.RemoveDelayedCall(secondTicker);
        base.OnDestroy();
    }

    private void ShowProgress()
    {
        GameClock.RemoveDelayedCall(secondTicker);
        progressbar.Node.SetActive(cityEntity is not null);
        if (cityEntity is null)
            return;
        progressbar.MaxValue = cityEntity.CityEntityConfig.ConstructionTime;
        desatProgress.Desaturate(!cityEntity.IsConnected);
        UpdateProgress();
        if (cityEntity.IsConnected)
            secondTicker = GameClock.OneSecondCall(UpdateProgress);
    }

    private void UpdateProgress()
    {
        progressbar.Value = progressbar.MaxValue - (int)cityEntity!.GetRemainingConstructionTimeInSeconds();
        button.SetText(ButtonBehaviour.GetText());
    }
}
