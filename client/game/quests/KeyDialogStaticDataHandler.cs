/*
 * Passes each key dialog record that the static data pipeline hands over to the model unchanged,
 * with one AddKeyDialog call per record.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData.Components;

namespace Tessary.Client.Game.Quests;

public sealed class KeyDialogStaticDataHandler(IKeyDialogModelManipulator model)
    : PostStartupStaticDataHandler<KeyDialogComponentVO>
{
    protected override void HandlePostStartup(KeyDialogComponentVO component) => model.AddKeyDialog(component);
}
