/*
 * Takes the shared settings into the model from the SettingsVO API record.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Model.Settings;

public interface ISettingsModelSetters
{
    void SetSharedSettings(SettingsVO settings);
}
