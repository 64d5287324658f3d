/*
 * Takes culture into the model from the CityCultureVO API record.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Model.Culture;

public interface ICultureModelSetters
{
    void UpdateCulture(CityCultureVO culture);
}
