"""Portraits and half figures of the cast."""
from mathutils import Vector

from .cast import *

PORTRAIT = Stage(0, 3, size=(320, 320), view=(-1.85, -1.95, 1.95, 1.85), samples=32, sun=(-0.58, 0.72, 0.52), soft=1)
HALF_FIGURE = PORTRAIT.but(size=(560, 640), view=(-3.4, -5.1, 3.6, 2.9), samples=24)


def back_light():
    light = bpy.data.objects.new('back', bpy.data.lights.new('back', 'SUN'))
    light.data.energy, light.data.color, light.data.angle = 4, linear('#fff0dc'), 0.3
    light.rotation_euler = Vector((0.75, 0.7, 0.45)).to_track_quat('Z', 'Y').to_euler()
    bpy.context.scene.collection.objects.link(light)


def figure(person, with_arms=False):
    with place(turn=-14):
        person.dress(Body(person.face.skin, person.shoulders, person.girth, with_arms))
    with place(0, 0, -1, turn=person.turn, lean=person.tilt, scale=person.head), place(0, 0.05, 0.92):
        person.crown(person.face, head(person.face))


def sitting(person, with_arms=False):
    back_light()
    figure(person, with_arms)


for name, person in CAST.items():
    sprite(f'questgivers/{name}_portrait', PORTRAIT, args=(person,))(sitting)
    sprite(f'questgivers/{name}_body', HALF_FIGURE, args=(person, True))(sitting)

sprite('portraits/portrait_id_humans', PORTRAIT, args=(KING,), aliases=['portraits/portrait_humans_1'])(sitting)
sprite('portraits/portrait_id_queen', PORTRAIT, args=(QUEEN,), aliases=['portraits/portrait_elves_1'])(sitting)
