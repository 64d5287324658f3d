using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Buildings.Population;

public interface ICultureModelSetters
{
    void UpdateCulture(CityCultureVO culture);
}
