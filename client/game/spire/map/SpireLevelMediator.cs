/*
 * Shows the name of the spire's current level, read from the data provider at the start and again
 * on each SpireMapUpdatedSignal.
 */
namespace Tessary.Client.Game.Spire.Map;

public sealed class SpireLevelMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Text levelName = null!;

    [Inject] private readonly ISpireDataProvider spire = null!;

    protected override void OnStart() => ShowName();

    [Inject]
    private void Initialize(SpireMapUpdatedSignal mapUpdated) => Subscribe(mapUpdated, ShowName);

    private void ShowName() => levelName.Text = spire.GetCurrentLevelName();
}
