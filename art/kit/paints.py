"""Surfaces and the palette."""
import bpy


def linear(hex_colour):
    """'#rrggbb' -> linear RGB."""
    c = [int(hex_colour.lstrip('#')[i : i + 2], 16) / 255 for i in (0, 2, 4)]
    return [v / 12.92 if v <= 0.04045 else ((v + 0.055) / 1.055) ** 2.4 for v in c]


class Paint:
    """A surface: a colour plus how the hand that made it shows.

    grain   plain | wood (streaks along the part) | felt | stone      tint    colour change from piece to piece
    mottle  soft blotches in the colour      bump  relief      edge  how much lighter worn edges are
    """

    moves = None  # how, while the building works: `moving` and `appearing` say so
    GRAINS = dict(plain=(5, 5, 5), wood=(1.6, 17, 17), felt=(30, 30, 30), stone=(9, 9, 9))

    def __init__(self, colour, grain='plain', rough=0.62, metal=0, glow=0, mottle=0.12, tint=0.10, bump=0.12, edge=0.30, sheen=0):
        self.colour, self.grain, self.rough, self.metal, self.glow = colour, grain, rough, metal, glow
        self.mottle, self.tint, self.bump, self.edge, self.sheen = mottle, tint, bump, edge, sheen

    def but(self, colour=None, **changes):
        """The same surface in another colour or with other settings."""
        p = Paint(colour or self.colour)
        p.__dict__.update({k: v for k, v in self.__dict__.items() if k != 'colour'})
        p.__dict__.update(changes)
        return p

    def __eq__(self, other):
        return isinstance(other, Paint) and self.__dict__ == other.__dict__

    def __hash__(self):
        return hash(self.colour)

    def materials(self):
        """New Blender materials for the surface and for its worn edges."""
        base = linear(self.colour)
        worn = [c + (min(1, c * 1.5 + 0.10) - c) * self.edge for c in base]
        return self._material(base), self._material(worn)

    def _material(self, rgb):
        m = bpy.data.materials.new(self.colour)
        m.use_nodes = True
        nt = m.node_tree
        node, link = nt.nodes.new, nt.links.new
        surface = nt.nodes['Principled BSDF']

        def math_node(op, a, b):
            n = node('ShaderNodeMath')
            n.operation = op
            for i, v in enumerate((a, b)):
                if isinstance(v, (int, float)):
                    n.inputs[i].default_value = v
                else:
                    link(v, n.inputs[i])
            return n.outputs[0]

        where = node('ShaderNodeAttribute')
        where.attribute_name = 'grain'
        stretch = node('ShaderNodeVectorMath')
        stretch.operation = 'MULTIPLY'
        stretch.inputs[1].default_value = self.GRAINS[self.grain]
        link(where.outputs['Vector'], stretch.inputs[0])
        noise = node('ShaderNodeTexNoise')
        noise.inputs['Scale'].default_value = 1
        noise.inputs['Detail'].default_value = 2
        link(stretch.outputs[0], noise.inputs['Vector'])
        geometry = node('ShaderNodeNewGeometry')
        # value = 1 + piece-to-piece tint + blotches
        piece = math_node('MULTIPLY', math_node('SUBTRACT', geometry.outputs['Random Per Island'], 0.5), self.tint * 2)
        blotch = math_node('MULTIPLY', math_node('SUBTRACT', noise.outputs['Fac'], 0.5), self.mottle * 4)
        value = math_node('ADD', math_node('ADD', piece, blotch), 1)
        paint = node('ShaderNodeHueSaturation')
        paint.inputs['Color'].default_value = (*rgb, 1)
        link(value, paint.inputs['Value'])
        link(math_node('ADD', math_node('MULTIPLY', piece, 0.035), 0.5), paint.inputs['Hue'])
        link(paint.outputs[0], surface.inputs['Base Color'])
        surface.inputs['Roughness'].default_value = self.rough
        surface.inputs['Metallic'].default_value = self.metal
        surface.inputs['Specular'].default_value = 0.35
        surface.inputs['Sheen'].default_value = self.sheen
        if self.bump:
            bump = node('ShaderNodeBump')
            bump.inputs['Strength'].default_value = self.bump
            bump.inputs['Distance'].default_value = 0.05
            link(noise.outputs['Fac'], bump.inputs['Height'])
            link(bump.outputs[0], surface.inputs['Normal'])
        if self.glow:
            link(paint.outputs[0], surface.inputs['Emission'])
            surface.inputs['Emission Strength'].default_value = self.glow
            m.cycles.sample_as_light = False
        return m


PLASTER = Paint('#fbe3b0', rough=0.85, mottle=0.07, bump=0.10, tint=0.02)
TIMBER = Paint('#7b4423', 'wood', mottle=0.20, tint=0.12, bump=0.2)
PLANK = Paint('#c08142', 'wood', mottle=0.18, tint=0.16, bump=0.2)
DARKWOOD = Paint('#4d2a1a', 'wood', mottle=0.18)
STONE = Paint('#b3a28c', 'stone', rough=0.85, mottle=0.10, tint=0.16, bump=0.3)
COBBLE = Paint('#b3a083', 'stone', rough=0.85, mottle=0.08, tint=0.18, bump=0.2)
EARTH = Paint('#8f6a42', 'felt', rough=1, mottle=0.14, bump=0.3)
CLAY = Paint('#d9532c', rough=0.6, mottle=0.10, tint=0.22, edge=0.35)
SLATE = Paint('#3f73b0', rough=0.55, mottle=0.10, tint=0.22, edge=0.35)
THATCH = Paint('#e3b04a', 'wood', rough=0.9, mottle=0.2, tint=0.2)
GRASS = Paint('#86a64e', 'felt', rough=1, mottle=0.16, tint=0.1, bump=0.5, sheen=0.4)
FOLIAGE = Paint('#5f953c', rough=0.75, mottle=0.12, tint=0.30, edge=0.45, sheen=0.3)
PINE = FOLIAGE.but('#34775a')
ELFSTONE = Paint('#ece2cb', rough=0.55, mottle=0.05, tint=0.05, bump=0.06, edge=0.1)
BARK = Paint('#a8764a', 'wood', mottle=0.18, bump=0.35)
SILVERBARK = Paint('#d8c6a8', 'wood', mottle=0.14, bump=0.3)
TEAL = Paint('#18a394', rough=0.42, mottle=0.12, tint=0.16, edge=0.5)
GOLDLEAF = Paint('#efb534', rough=0.45, mottle=0.10, tint=0.18)
BRASS = Paint('#f2b840', rough=0.28, metal=0.6, mottle=0.03, tint=0.03, bump=0, edge=0.4)
STEEL = Paint('#b9c7d6', rough=0.25, metal=0.85, mottle=0.04, bump=0)
IRON = Paint('#5a5f6b', rough=0.45, metal=0.6, mottle=0.08)
RED = Paint('#c8323a', rough=0.8, mottle=0.06, sheen=0.3)
BLUE = Paint('#2f62b5', rough=0.8, mottle=0.06, sheen=0.3)
CREAM = Paint('#fbf0d2', rough=0.8, mottle=0.04)
SNOW = Paint('#dde5f2', rough=0.9, mottle=0.03, tint=0, bump=0.06, edge=0.1)
WATER = Paint('#4ba6c0', rough=0.08, mottle=0.10, bump=0.25)
GLOW = Paint('#ffc95c', rough=0.3, glow=0.85, mottle=0.10, bump=0, tint=0.05)
ELFGLOW = Paint('#a5f0d4', rough=0.3, glow=0.45, mottle=0.08, bump=0, tint=0.05)
INK = Paint('#2a1c1a', rough=0.3, mottle=0, bump=0)
