layout(location = 0) in vec2 place;
layout(location = 1) in vec2 at;       // in the texture
layout(location = 2) in vec4 tint;     // alpha multiplied in
layout(location = 3) in vec4 offset;   // red, green, blue; loss of colour
layout(location = 4) in float hue;     // of a full turn
layout(location = 5) in vec2 change;   // of saturation and value
layout(location = 6) in vec3 page;      // the page; nothing; whether ink is kept
layout(location = 7) in vec4 light;    // above or below plain daylight; how little it covers what is below

uniform vec4 viewX;                    // x of the scene to x and y of the surface
uniform vec4 viewY;

out vec3 texel;
out vec4 paint;

#ifdef COLOUR
flat out mat3 colour;
flat out vec3 added;
flat out float cover;
flat out vec3 inked;

const vec3 ink = vec3(0.141, 0.071, 0.247);
const vec3 luma = vec3(0.213, 0.715, 0.072);

// Turning the hue keeps the brightness, so that a shifted picture stays as light as its neighbours.
mat3 hueTurn(float turn) {
    float c = cos(turn * 6.2831853), s = sin(turn * 6.2831853);
    return mat3(luma.r, luma.r, luma.r, luma.g, luma.g, luma.g, luma.b, luma.b, luma.b)
        + c * mat3(0.787, -0.213, -0.213, -0.715, 0.285, -0.715, -0.072, -0.072, 0.928)
        + s * mat3(-0.213, 0.143, -0.787, -0.715, 0.140, 0.715, 0.928, -0.283, 0.072);
}
#endif

void main() {
    gl_Position = vec4(place.x * viewX.xy + place.y * viewY.xy + viewX.zw, 0.0, 1.0);
    texel = vec3(at, page.x);
    paint = vec4(tint.rgb * (1.0 + light.rgb), tint.a);
#ifdef COLOUR
    float kept = (1.0 + change.x) * (1.0 - offset.w);
    vec3 lost = luma * (1.0 - kept);
    mat3 saturation = mat3(lost.r + kept, lost.r, lost.r, lost.g, lost.g + kept, lost.g, lost.b, lost.b, lost.b + kept);
    colour = saturation * hueTurn(hue) * (1.0 + change.y);
    added = offset.rgb * (1.0 + light.rgb);
    cover = 1.0 - light.a;
    // Nothing here has a plain red, green or blue: a tint leaves something of each.
    vec3 soft = mix(tint.rgb, vec3(max(max(tint.r, tint.g), tint.b)), 0.2 * page.z);
    paint.rgb = soft * (1.0 + light.rgb);
    // What the tint takes from ink comes back everywhere, for nothing in a figure is darker.
    inked = page.z * ink * (tint.a - soft) * (1.0 + light.rgb);
#else
    paint.a *= 1.0 - light.a;
#endif
}
