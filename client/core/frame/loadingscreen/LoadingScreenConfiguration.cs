/*
 * Fills the loading hints model from static data and declares its bindings. The controller passes
 * the tips of the config rows on through ILoadingHintsModelSetter, while readers use
 * ILoadingHintsModelDataProvider.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Core.Frame.LoadingScreen;

public sealed class LoadingHintsStaticDataController(ILoadingHintsModelSetter hints)
    : StaticDataController<LoadingTipsVO>(StaticDataConfiguration.LOADING_HINTS_CONFIGS)
{
    /// <summary>
    /// Joins the tips in row order; a row whose tips are null adds nothing.
    /// </summary>
    protected override void SetConfigModelInternal(List<LoadingTipsVO> rows) =>
        hints.SetLoadingHints(rows.SelectMany(row => row.tips ?? []));
}

public sealed class LoadingScreenConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<LoadingHintsLoadedSignal>().FiredBy<LoadingHintsModel>();

    protected override void BindModels() => Model<LoadingHintsModel>()
        .As<ILoadingHintsModelDataProvider>().As<ILoadingHintsModelSetter>().FilledBy<LoadingHintsStaticDataController>();
}
