using System;
using System.Reflection;
using System.Reflection.Emit;

namespace Trevano.Data.Serialization;

/// <summary>Compiles access to members that the language keeps closed, read-only fields included.</summary>
internal static class MemberAccess
{
    public static Delegate Getter(MemberInfo member, Type type)
    {
        var method = new DynamicMethod("get " + member.Name, type, [typeof(object)], typeof(MemberAccess).Module, true);
        var code = method.GetILGenerator();
        LoadOwner(code, member.DeclaringType!);
        if (member is FieldInfo field)
            code.Emit(OpCodes.Ldfld, field);
        else
            Call(code, ((PropertyInfo)member).GetGetMethod(true)!);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate(typeof(Func<,>).MakeGenericType(typeof(object), type));
    }

    public static Delegate Setter(MemberInfo member, Type type)
    {
        var method = new DynamicMethod(
            "set " + member.Name, null, [typeof(object), type], typeof(MemberAccess).Module, true);
        var code = method.GetILGenerator();
        LoadOwner(code, member.DeclaringType!);
        code.Emit(OpCodes.Ldarg_1);
        if (member is FieldInfo field)
            code.Emit(OpCodes.Stfld, field);
        else
            Call(code, ((PropertyInfo)member).GetSetMethod(true)!);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate(typeof(Action<,>).MakeGenericType(typeof(object), type));
    }

    private static void LoadOwner(ILGenerator code, Type owner)
    {
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(owner.IsValueType ? OpCodes.Unbox : OpCodes.Castclass, owner);
    }

    private static void Call(ILGenerator code, MethodInfo accessor) =>
        code.Emit(accessor.IsVirtual ? OpCodes.Callvirt : OpCodes.Call, accessor);
}
