/*
 * Binds the help model and the dialog guide, and fills the model with the rows of the features
 * help data through a controller.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Hud.Help;

public sealed class FeaturesHelpStaticDataController(IHelpScreenStaticDataSetter help)
    : StaticDataController<HelpDataComponentVO>(StaticDataConfiguration.FEATURES_HELP)
{
    protected override void SetConfigModelInternal(List<HelpDataComponentVO> rows) => rows.ForEach(help.AddHelpData);

    /// <summary>
    /// The sub type identifies a row in the diff, as it does in the model.
    /// </summary>
    protected override void PatchManifestDiffInternal(List<HelpDataComponentVO> voList, List<HelpDataComponentVO> diff) =>
        ApplyDiffAndIfNewAdd(voList, diff, row => row.subType);
}

public sealed class HelpStaticDataConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        // What the controller adds through the setter is what readers find through the provider.
        Model<HelpStaticDataModel>().As<IHelpScreenStaticDataProvider>()
            .As<IHelpScreenStaticDataSetter>().FilledBy<FeaturesHelpStaticDataController>();
        Model<DialogGuide>().As<IDialogGuide>();
    }
}
