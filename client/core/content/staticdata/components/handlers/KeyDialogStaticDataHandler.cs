/*
 * Holds the key dialog back until the start-up data has been processed, then adds the record
 * itself to the model.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Quests;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class KeyDialogStaticDataHandler(IKeyDialogModelManipulator model)
    : PostStartupStaticDataHandler<KeyDialogComponentVO>
{
    protected override void HandlePostStartup(KeyDialogComponentVO component) => model.AddKeyDialog(component);
}
