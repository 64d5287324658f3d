/*
 * Opens the shop once and waits for its products, then compares opening its window with opening
 * the build menu, with both closed again by the same helper.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Shop;

namespace Tessary.Benchmarks;

/// <summary>
/// Compares opening the diamond shop with opening the build menu. The shop's products have been loaded before.
/// </summary>
internal sealed class ShopBenchmark : IBenchmark
{
    public void Run(Report report)
    {
        using var session = new Session();
        session.Get<OpenPremiumShopCommand>().Execute();
        // A window alone is not enough, because products that arrive later would burden the
        // measured openings.
        session.Host.RunUntil(() => session.Get<IPremiumShopModelDataProvider>().GetAllCashShopGroups().Count > 0
            && session.Get<IDialogModelDataProvider>().HasOpenDialogs);
        session.Host.RunFor(2);
        Close();

        report.Ratio(
            "opening it", 1.4, () => Open(new(DialogConstants.ShopWindow)), () => Open(new(DialogConstants.Building)), 1, Close,
            Close);

        void Open(DialogData window)
        {
            // The five frames that follow count too, so work that a window puts off until it is
            // drawn is included.
            session.Get<OpenDialogCommand>().Execute(window, null);
            for (var i = 0; i < 5; i++)
                session.Frame();
        }

        void Close()
        {
            session.Get<CloseAllDialogsCommand>().Execute();
            session.Host.RunFor(0.5);
        }
    }
}
