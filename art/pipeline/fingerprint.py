"""A short hash of a recipe: its code and all the functions and values it reaches, up to the kit's door.

Comments and layout do not count, and neither does the inside of the kit: after a change there, use --force.
"""
import dis
import functools
import hashlib
import types


def fingerprint(recipe):
    words = _describe((recipe.build, recipe.args, recipe.stage, recipe.cells, recipe.finish), {})
    return hashlib.sha1(repr(words).encode()).hexdigest()[:12]


def _is_ours(module_name):
    return module_name.startswith('recipes')


def _describe(value, seen):
    if value is None or isinstance(value, (bool, int, float, str, bytes, range)):
        return value
    if isinstance(value, (list, tuple)):
        return [_describe(item, seen) for item in value]
    if isinstance(value, (set, frozenset)):
        return sorted(repr(_describe(item, seen)) for item in value)
    if isinstance(value, dict):
        return _describe(list(value.items()), seen)
    if isinstance(value, functools.partial):
        return _describe((value.func, value.args, value.keywords), seen)
    if isinstance(value, (types.MethodType, staticmethod, classmethod)):
        return _describe((value.__func__, getattr(value, '__self__', None)), seen)
    if isinstance(value, property):
        return _describe(value.fget, seen)
    if isinstance(value, types.ModuleType):
        return value.__name__
    if isinstance(value, (types.FunctionType, type)):
        return _definition(value, seen)
    if type(value).__module__ in ('builtins', 'mathutils') and hasattr(value, '__len__'):
        return _describe(list(value), seen)
    return _describe((type(value), dict(getattr(value, '__dict__', {}))), seen)


def _definition(value, seen):
    if id(value) in seen or not _is_ours(value.__module__ or ''):
        return value.__name__
    seen[id(value)] = value
    if isinstance(value, type):
        members = {name: member for name, member in vars(value).items() if name == '__init__' or name[:2] != '__'}
        return _describe((value.__bases__, members), seen)
    names = []
    steps = _steps(value.__code__, names)
    scopes = [value.__globals__]
    scopes += [
        vars(module)
        for module in map(value.__globals__.get, names)
        if isinstance(module, types.ModuleType) and _is_ours(module.__name__)
    ]
    reached = [scope[name] for scope in scopes for name in dict.fromkeys(names) if name in scope]
    captured = [cell.cell_contents for cell in value.__closure__ or ()]
    wrapped = getattr(value, '__wrapped__', None)
    return steps, _describe((reached, captured, wrapped, value.__defaults__, value.__kwdefaults__), seen)


def _steps(code, names):
    """The instructions without what depends on line breaks; collects the names they use."""
    names += code.co_names
    return [
        (
            step.opname,
            _steps(step.argval, names)
            if isinstance(step.argval, types.CodeType)
            else None
            if step.opcode in dis.hasjrel
            else _describe(step.argval, {}),
        )
        for step in dis.get_instructions(code)
        if step.opname not in ('NOP', 'EXTENDED_ARG')
    ]
