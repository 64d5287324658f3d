/*
 * Hands the premium prices from the startup data to the constants setter when startup is parsed.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Game.Shop.Premium;

public sealed class PremiumConstantsStartupParser(IPremiumConstantsSetter constants) : IStartupParser
{
    public void Parse(StartupVO startup) => constants.SetConstants(startup.premium_prices);
}
