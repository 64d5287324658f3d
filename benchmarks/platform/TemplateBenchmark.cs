/*
 * Compares instantiating a template of 100 rows with building the same tree by hand. Run writes
 * the template's text into memory and loads it once, so parsing stays outside the ratio.
 * BuildInCode has to match the row text in names, sizes, captions and tints, or the two sides
 * would no longer do the same work.
 */
using System.Numerics;
using Tessary.Platform.Assets;
using Tessary.Platform.Drawing;
using Tessary.Platform.Hosting;
using Tessary.Platform.Scenes;
using Tessary.Platform.Templates;

namespace Tessary.Benchmarks.Platform;

internal sealed class TemplateBenchmark : IBenchmark
{
    private const int Rows = 100;

    public void Run(Report report)
    {
        // A row is three nodes, itself and two cells, so 100 rows make the 300 nodes.
        const string row = """
            <BenchmarkRow name="row" size="400 40">
              <BenchmarkCell name="title" size="300 40" caption="Planks" tint="#ffffff" />
              <BenchmarkCell name="amount" size="100 40" caption="120" tint="#000000" />
            </BenchmarkRow>
            """;
        var text = $"<Template><Node>{string.Concat(Enumerable.Repeat(row, Rows))}</Node></Template>";
        using var host = new HeadlessHost(new MemorySource().With("templates/List.xml", text));
        var template = host.Stage.Assets.Load<Template>("List")!;

        // Both sides destroy their tree at once, so the ratio includes destruction and no trees
        // pile up between repeats.
        report.Ratio(
            "a 300-node template, against the same nodes built in code", 3,
            () => template.Instantiate().DestroyNow(), () => BuildInCode().DestroyNow(), repeats: 10);
    }

    private static Node BuildInCode()
    {
        var list = new Node("List");
        for (var i = 0; i < Rows; i++)
        {
            var row = new Node("row", list) { Placement = Placement.Centered(new Vector2(400, 40)) };
            var title = Cell(row, "title", 300, "Planks", Color.White);
            // The title is created before the amount, as in the row text, which keeps the children
            // in the same order.
            row.Add(new BenchmarkRow { Title = title, Amount = Cell(row, "amount", 100, "120", Color.Black) });
        }

        return list;
    }

    private static BenchmarkCell Cell(Node row, string name, float width, string caption, Color tint) =>
        new Node(name, row) { Placement = Placement.Centered(new Vector2(width, 40)) }.Add(
            new BenchmarkCell { Caption = caption, Tint = tint });

    private sealed class BenchmarkRow : Component
    {
        /// <summary>
        /// BuildInCode sets these by hand, as its counterpart to the wiring.
        /// </summary>
        [Wired]
        public BenchmarkCell Title = null!, Amount = null!;
    }

    private sealed class BenchmarkCell : Component
    {
        public string Caption { get; set; } = "";

        public Color Tint { get; set; }
    }
}
